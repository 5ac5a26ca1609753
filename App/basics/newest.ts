/** Gives the answer to the newest request of each kind, and undefined to the older ones. */
export function createNewest() {
  const turns = new Map<string, number>();
  return {
    async answer<Answer>(request: Promise<Answer>, kind = ''): Promise<Answer | undefined> {
      const turn = (turns.get(kind) ?? 0) + 1;
      turns.set(kind, turn);
      const answer = await request;
      return turns.get(kind) === turn ? answer : undefined;
    },
    /** Gives undefined to all requests under way. */
    forget() {
      for (const [kind, turn] of turns) turns.set(kind, turn + 1);
    },
  };
}
