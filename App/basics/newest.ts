/** Tells the newest request of each kind from older ones, whose answers no longer count. */
export function createNewest() {
  const turns = new Map<string, number>();
  return {
    /** Resolves to the request's answer, or to undefined if there is a newer request by then. */
    async answer<Answer>(request: Promise<Answer>, kind = ''): Promise<Answer | undefined> {
      const turn = (turns.get(kind) ?? 0) + 1;
      turns.set(kind, turn);
      const answer = await request;
      return turns.get(kind) === turn ? answer : undefined;
    },
    /** Makes all open requests resolve to undefined. */
    forget() {
      for (const [kind, turn] of turns) turns.set(kind, turn + 1);
    },
  };
}
