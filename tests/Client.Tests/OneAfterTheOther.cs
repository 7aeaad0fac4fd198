// The client's managers, models and settings are one for the whole process, so its tests cannot run side by side.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]
