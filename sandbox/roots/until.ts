/** Waits for a root that is still drawing its navigator. */
export async function until(isThere: () => boolean | undefined): Promise<void> {
  while (!isThere()) await new Promise(resolve => setTimeout(resolve, 20));
}
