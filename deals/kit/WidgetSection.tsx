/*
 * Lays out a section of a screen: a row with the heading and an optional element at its right,
 * then the content. There are two forms with the same props, a plain one and one that brings its
 * parts in with a delay, and `templateLoader` is given both to make the exported component.
 */
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { Appear } from './Appear';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { templateLoader } from './templateLoader';
import { themed } from './theme';

export type WidgetSectionProps = {
  heading?: LabelText;
  headerRight?: ReactNode;
  children?: ReactNode;
  innerRef?: Ref<View>;
};

/** A part of a home or detail screen under its heading. */
export function WidgetSectionDefault({ heading, headerRight, children, innerRef }: WidgetSectionProps) {
  const styles = useStyles();
  return (
    <View ref={innerRef} style={styles.section}>
      <Head headerRight={headerRight}>
        <Label text={heading} numberOfLines={1} accessibilityRole="header" style={styles.heading} />
      </Head>
      {children}
    </View>
  );
}

/** A part of a screen under a heavier heading. Heading and content come in one after the other. */
function WidgetSectionDovrin({ heading, headerRight, children, innerRef }: WidgetSectionProps) {
  // The heading's delay and duration of 500 each add up to 1000, the delay of the content, so the
  // content starts when the heading has arrived. Without a heading the content still waits as
  // long.
  const styles = useStyles();
  return (
    <View ref={innerRef} style={styles.section}>
      <Head headerRight={headerRight}>
        {heading ? (
          <Appear from="right" duration={500} delay={500} style={styles.fill}>
            <Label text={heading} numberOfLines={1} accessibilityRole="header" style={[styles.heading, styles.heavy]} />
          </Appear>
        ) : null}
      </Head>
      <Appear duration={500} delay={1000}>
        {children}
      </Appear>
    </View>
  );
}

/**
 * Shared by both forms, so the spacing between heading and right element is set in one place.
 */
function Head({ headerRight, children }: { headerRight: ReactNode; children: ReactNode }) {
  return (
    <View style={useStyles().head}>
      {children}
      {headerRight}
    </View>
  );
}

/**
 * Runs when the module loads, before `useStyles` below has its value; that works because the
 * components call it only when they render.
 */
export const WidgetSection = templateLoader('screen', { dovrin: WidgetSectionDovrin }, WidgetSectionDefault);

/**
 * `fill` lets the wrapper around the animated heading shrink. The heading's own `flexShrink` acts
 * only inside that wrapper, so without it a long heading would push the right element out. `heavy`
 * has to follow `heading` in a style list to win over its weight.
 */
const useStyles = themed((colors) => ({
  section: { marginVertical: Metrics.space2x, paddingVertical: Metrics.space1x },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Metrics.space2x,
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space1x,
  },
  fill: { flexShrink: 1 },
  heading: { flexShrink: 1, fontSize: textSize.heading, fontWeight: '600', color: colors.textBlack },
  heavy: { fontWeight: '700' },
}));
