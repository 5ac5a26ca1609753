/** Takes a record, or a JSON text that contains one. Returns null for any other value. */
export function readRecord(value: unknown): Record<string, unknown> | null {
  if (value && typeof value === 'object' && !Array.isArray(value)) return { ...value };
  if (typeof value !== 'string') return null;
  try {
    const parsedValue: unknown = JSON.parse(value);
    return typeof parsedValue === 'string' ? null : readRecord(parsedValue);
  } catch {
    return null;
  }
}
