-- The pairs of module and command that scripts take part in: { note, overlay, delivery, skip, spare }.
-- overlay   1: waiting for a reply blocks the screen
-- delivery  1: the scripts get a copy of the reply, 2: they alone get it, as bytes, 0: nothing
-- skip      1: the client's own handlers are passed over
-- Requests of these pairs are told to network.onrequest.

Protocal = {
  ["99-1"] = { "login", 1, 0, 0, 0 },
}
