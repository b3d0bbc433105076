/*
 * Feeds the hook positions ever further north and checks which one it holds on to.
 */
import { startDetail } from '../testing';
import { type Position, useSteadyPosition } from './steadyPosition';

test('distances hold for a walk around the block', async () => {
  const { use } = await startDetail();
  const at = (latitude: number) => ({ latitude, longitude: 67 });
  const nowhere: { now: Position | null } = { now: null };
  const { result, rerender } = use(({ now }: typeof nowhere) => useSteadyPosition(now), nowhere);
  // 0.002 degrees is about 223 metres, under the 300 of a step; 0.004 is about 445, measured from
  // the held position, not the last one.
  for (const [latitude, steady] of [
    [24.86, 24.86],
    [24.862, 24.86],
    [24.864, 24.864],
  ] as const) {
    rerender({ now: at(latitude) });
    expect(result.current?.latitude).toBe(steady);
  }
});
