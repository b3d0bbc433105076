/*
 * Draws the body of a deal screen in a fixed order: picture, network, tags, terms, associations,
 * branches. Two variants differ in the title and in the entrance of the terms, and both hand their
 * content to one shared body. That body reads the deal and leaves out the sections for which it
 * holds no data. Moves to the gallery and to a branch go through `navigation`, while the press on
 * the online tag is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { DealDate, dealDate } from '../../kit/DealDate';
import { elevation } from '../../kit/elevation';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import type { LabelProps } from '../../kit/Label';
import { MarkdownText } from '../../kit/MarkdownText';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { templateLoader } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import type { WidgetProps } from '../../kit/widget';
import { goTo } from '../../shell/navigation/types';
import { AssociationsWidget } from '../cards/AssociationsWidget';
import { Tag } from '../tags/Tag';
import { DealBranches } from './DealBranches';
import { hasNetwork, PoweredByLogo } from './PoweredByLogo';
import type { DealRecord } from './record';

/**
 * The branch texts need a `count` among their values, which also picks the word: 1 gives
 * "Available on 1 Branch" and 3 gives "Available on 3 Branches".
 */
const messages = messagesOf('app.components.DealDetail', {
  termsHeading: 'Terms',
  branchesHeading: 'Available at {count, number} {count, plural, one {Branch} other {Branches}}',
  associationsHeading: 'Available On',
  poweredBy: 'Powered By',
  online: 'Available Online',
  branches: 'Available on {count, number} {count, plural, one {Branch} other {Branches}}',
  picture: 'Show picture',
});

type Props = Pick<WidgetProps, 'navigation'> & {
  deal: DealRecord;
  /** Opens the site of the place. */
  onOnlinePress: () => void;
};

/** All that is told of a deal. */
export function DealDetailDefault(props: Props) {
  const styles = useStyles();
  return (
    <Body {...props} title={<Text style={styles.title}>{props.deal.title}</Text>}>
      <Appear from="below" delay={400} style={styles.terms}>
        <MarkdownText>{props.deal.description}</MarkdownText>
      </Appear>
    </Body>
  );
}

/** A deal without its title, which the screen shows as its own heading here. */
const DealDetailDovrin = (props: Props) => (
  <Body {...props}>
    <View style={useStyles().terms}>
      <MarkdownText>{props.deal.description}</MarkdownText>
    </View>
  </Body>
);

/**
 * Both variants take the same props, so a screen can render the result without knowing which of
 * them it gets.
 */
export const DealDetail = templateLoader('screen', { dovrin: DealDetailDovrin }, DealDetailDefault);

/**
 * `title` may be missing, and then nothing is drawn between the picture and the network.
 * `children` is the content of the terms section, so it appears only if the deal has a
 * description.
 */
type BodyProps = Props & { title?: React.ReactNode; children: React.ReactNode };

function Body({ deal, navigation, onOnlinePress, title, children }: BodyProps) {
  const styles = useStyles();
  const { startDate, endDate, associations, targetBranches, onlineAvailable } = deal;
  // The keys of the map are the branch ids, so their number is the number of branches. The tag,
  // the heading and the section all rest on this one value and can't disagree.
  const count = Object.keys(targetBranches).length;
  // The numeric conditions are written as `> 0` because a bare 0 would itself be rendered, and
  // React Native throws on text outside a `Text`. The dates are tested before their tag is made,
  // so a deal without a date to show gets no empty tag. An association without a `typeName`, or
  // with an empty one, is given its `name` there.
  return (
    <>
      {deal.image ? <Picture deal={deal} image={deal.image} navigation={navigation} /> : null}
      {title}
      {hasNetwork(deal) && (
        <View style={styles.powered}>
          <FormattedMessage {...messages.poweredBy} style={styles.poweredBy} />
          <PoweredByLogo deal={deal} />
        </View>
      )}
      <Appear delay={400} style={styles.tags}>
        {dealDate(startDate, endDate) && (
          <Tag label={(props) => <DealDate {...props} startDate={startDate} endDate={endDate} />} />
        )}
        {count > 0 && <Tag label={{ ...messages.branches, values: { count } }} />}
        {onlineAvailable && (
          <Touchable accessibilityRole="link" hitSlop={12} onPress={onOnlinePress}>
            <Tag type="active" icon="globe" label={messages.online} />
          </Touchable>
        )}
      </Appear>
      {deal.description ? <WidgetSection heading={messages.termsHeading}>{children}</WidgetSection> : null}
      {associations.length > 0 && (
        <AssociationsWidget
          heading={messages.associationsHeading}
          navigation={navigation}
          data={associations.map((card) => ({ ...card, typeName: card.typeName || card.name }))}
        />
      )}
      {count > 0 && (
        <WidgetSection heading={{ ...messages.branchesHeading, values: { count } }}>
          <DealBranches deal={deal} navigation={navigation} />
        </WidgetSection>
      )}
    </>
  );
}

/**
 * `image` comes apart from the deal because the caller has already tested it: here it is a plain
 * string, and no case for a missing picture is needed.
 */
type PictureProps = Pick<Props, 'deal' | 'navigation'> & { image: string };

/** The whole picture, in front of a blurred copy that fills the square. */
function Picture({ deal, image, navigation }: PictureProps) {
  const styles = useStyles();
  // The gallery takes a list, so the one picture goes in as a list of one, with its address as the
  // key as well.
  const open = () =>
    goTo(navigation, 'gallery', {
      data: [{ key: image, image }],
      // A function and not a string, so that the label props handed in when the title is drawn
      // reach the `Text`.
      title: (props: LabelProps) => <Text {...props}>{deal.title}</Text>,
      source: 'DEAL_DETAIL',
    });
  // The order of the two images matters: the backdrop is positioned absolutely and comes first, so
  // the framed picture is painted over it. The label hook sits inside the JSX but runs on every
  // render, which keeps the order of hooks stable.
  return (
    <Touchable accessibilityLabel={useFormattedMessage(messages.picture)} onPress={open} style={styles.square}>
      <Image uri={image} title="defaultCover" resizeMode="cover" blurRadius={10} style={styles.backdrop} />
      <View style={styles.frame}>
        <Image uri={image} title="defaultCover" style={styles.picture} />
      </View>
    </Touchable>
  );
}

/**
 * The square is as high as the screen is wide, and the picture is smaller by `space8x` in both
 * directions. Were the screen 400 wide and `space8x` 64, the picture would measure 336 and, being
 * centred, leave 32 of the blurred copy on each side. `overflow` cuts off what would reach beyond
 * the square or the rounded frame.
 */
const useStyles = themed((colors) => ({
  title: {
    marginTop: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
    fontSize: textSize.title,
    lineHeight: 28,
    fontWeight: '700',
    color: colors.textBlack,
  },
  terms: { paddingHorizontal: Metrics.space2x },
  powered: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    marginTop: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
  },
  poweredBy: { fontSize: textSize.body, color: colors.textGrey },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Metrics.space1x,
    marginTop: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
  },
  square: {
    width: '100%',
    height: Metrics.screenWidth,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  frame: { borderRadius: Metrics.radius4x, backgroundColor: colors.white, ...elevation(2), overflow: 'hidden' },
  picture: { width: Metrics.screenWidth - Metrics.space8x, height: Metrics.screenWidth - Metrics.space8x },
}));
