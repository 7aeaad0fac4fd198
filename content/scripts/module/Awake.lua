-- Awakening is a page of the line-up.

return {
  open = function()
    ModelManager.GetModel("FormationModel").FormationOpenType = 8
    ModuleManager.Show("Formation")
  end,
}
