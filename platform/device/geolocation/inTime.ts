/** What is found, or a failure once it has taken too long. */
export async function inTime<T>(found: Promise<T>, timeout?: number): Promise<T> {
  if (!timeout) return found;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), timeout);
  });
  return Promise.race([found, late]).finally(() => clearTimeout(timer));
}
