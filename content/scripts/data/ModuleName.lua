-- The modules that scripts own, for example: Mail = "mails". The text is a note for readers.

ModuleName = {
  Awake = "a page of the line-up",
  Chat = "chat",
}
