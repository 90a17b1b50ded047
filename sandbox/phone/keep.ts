// Keeps texts between runs in the browser; in a test, until its file ends.
const kept: Record<string, string> = globalThis.localStorage ?? {};

export const keepUnder = (prefix: string) => ({
  read: async (name: string): Promise<string | null> => kept[prefix + name] ?? null,
  write: async (name: string, text: string): Promise<void> => {
    kept[prefix + name] = text;
  },
  remove: async (name: string): Promise<void> => {
    delete kept[prefix + name];
  },
});

export function forgetKept(): void {
  for (const name of Object.keys(kept)) delete kept[name];
}
