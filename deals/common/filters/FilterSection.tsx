/*
 * Gives the parts of the filter sheet a common frame: a row with the heading and an optional
 * element at its end, then the content. Other view props are passed on, which is how a section can
 * learn its position through `onLayout`.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

type Props = Omit<ViewProps, 'style'> & {
  heading?: LabelText;
  /** Stands at the end of the heading's row. */
  right?: ReactNode;
};

/** One matter of a sheet under its heading. */
export function FilterSection({ heading, right, children, ...props }: Props) {
  const styles = useStyles();
  // `style` comes after the spread and is barred from the props, so the spacing is the same
  // everywhere. With neither heading nor `right` the row is left out, as its minimum height would
  // leave a gap.
  return (
    <View {...props} style={styles.section}>
      {(heading || right) && (
        <View style={styles.head}>
          <Label text={heading} accessibilityRole="header" style={styles.heading} />
          {right}
        </View>
      )}
      {children}
    </View>
  );
}

const useStyles = themed((colors) => ({
  section: { paddingTop: Metrics.space2x },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.space2x,
    minHeight: 44,
    paddingHorizontal: Metrics.space2x,
  },
  heading: { flexShrink: 1, fontSize: textSize.heading, fontWeight: '600', color: colors.textBlack },
}));
