/** The composer under a conversation. It takes what it needs from the route "Chat". */
export function Controller() {
  return null;
}
