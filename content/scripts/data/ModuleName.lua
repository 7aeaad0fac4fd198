-- The modules that scripts own, for example: Mail = "mails". The text is a note for readers.

ModuleName = {
  Chat = "chat",
}
