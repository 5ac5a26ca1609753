/** Of several requests of one kind only the newest counts: any other has no answer. */
export function createNewest() {
  const turns = new Map<string, number>();
  return {
    async answer<Answer>(asked: Promise<Answer>, kind = ''): Promise<Answer | undefined> {
      const turn = (turns.get(kind) ?? 0) + 1;
      turns.set(kind, turn);
      const answer = await asked;
      return turns.get(kind) === turn ? answer : undefined;
    },
    /** None of those under way counts any more. */
    forget() {
      for (const [kind, turn] of turns) turns.set(kind, turn + 1);
    },
  };
}
