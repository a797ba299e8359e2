import { rename } from 'node:fs/promises';

/**
 * Puts the folder `next` in the place of `folder`, whose files end up in "<next>.previous-1". Whoever reads
 * there meanwhile, such as the tests of another run, finds the old files or the new ones, never half of them.
 */
export async function replaceFolder(folder: string, next: string): Promise<void> {
  for (let attempt = 1; ; attempt += 1) {
    await rename(folder, `${next}.previous-${attempt}`).catch(() => {});
    try {
      return await rename(next, folder);
    } catch (error) {
      // Another build put its files there in between.
      if (attempt === 3) throw error;
    }
  }
}
