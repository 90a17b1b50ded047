/** Waits for a root that is still rendering its navigator. */
export async function until(isThere: () => boolean | undefined): Promise<void> {
  for (let tries = 0; !isThere(); tries++) {
    if (tries === 500) throw new Error('The root has not drawn its navigator');
    await new Promise(resolve => setTimeout(resolve, 20));
  }
}
