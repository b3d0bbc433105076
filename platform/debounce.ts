/** Of several calls in quick succession the last one's work is done, after a pause. */
export function debounce(pause: number): (work: () => void) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (work) => {
    clearTimeout(timer);
    timer = setTimeout(work, pause);
  };
}
