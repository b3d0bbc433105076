import { getScreenMetrics } from '../../platform/screen/metrics';

const { windowWidth, windowHeight, statusBarHeight, bottomInset } = getScreenMetrics();

/** Spacing, radii, type sizes and the screen's measures as they stood when the app started. */
export const metrics = {
  space1x: 6,
  space2x: 12,
  space3x: 18,
  space4x: 24,
  space5x: 30,
  space6x: 36,
  space8x: 48,
  space10x: 60,
  space12x: 72,
  radius1x: 2,
  radius2x: 4,
  radius3x: 8,
  radius4x: 12,
  radius5x: 16,
  fontHeading: 18,
  fontInput: 16,
  fontDescription: 14,
  fontCaption: 11,
  statusBarHeight,
  headerHeight: statusBarHeight + 55,
  screenWidth: windowWidth,
  screenHeight: windowHeight,
  bottomSpacing: bottomInset,
  inputHeight: 56,
};
