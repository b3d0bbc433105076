/*
 * Shows the cities of one country in two columns, cut to the first few, with a button to open and
 * close the rest. The parent passes cities that are already filtered and gets the whole city back
 * on a tap. Whether the list is open is the only state, kept separately for each country.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../../platform/messages';
import { Label } from '../../../kit/Label';
import { Metrics } from '../../../kit/metrics';
import { Text, textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import { WidgetSectionDefault } from '../../../kit/WidgetSection';
import type { City } from '../../../shell/cities';
import { cityKey } from '../../../shell/cities/lists';

const messages = messagesOf('locator.screens.HomeScreen.CityListing', { showMore: 'Show More', showLess: 'Show Less' });

/**
 * Also decides on the button: 6 cities are shown without one, while 7 are shown as six and "Show
 * More".
 */
const SHOWN = 6;

type Props = { country: string; cities: City[]; onPress: (city: City) => void };

/** The cities of a country, the first few until the customer wants them all. */
export function CityListing({ country, cities, onPress }: Props) {
  const styles = useStyles();
  const [isWhole, setIsWhole] = useState(false);
  // An end of undefined makes slice run to the end of the list.
  return (
    <WidgetSectionDefault heading={country}>
      <View style={styles.cities}>
        {cities.slice(0, isWhole ? undefined : SHOWN).map((city) => (
          <Touchable key={cityKey(city)} onPress={() => onPress(city)} style={styles.city}>
            <Text numberOfLines={1} style={styles.name}>
              {city.city}
            </Text>
          </Touchable>
        ))}
      </View>
      {cities.length > SHOWN && (
        <Touchable onPress={() => setIsWhole(!isWhole)} style={styles.more}>
          <Label text={isWhole ? messages.showLess : messages.showMore} style={styles.moreText} />
        </Touchable>
      )}
    </WidgetSectionDefault>
  );
}

/**
 * Two tiles and three gaps fill the width: the padding on both sides and the gap between. With a
 * screen of 360 and a space2x of 16, a tile is (360 - 48) / 2 = 156 wide; any wider, and the
 * second would wrap to the next row.
 */
const useStyles = themed((colors) => ({
  cities: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  city: {
    width: (Metrics.screenWidth - 3 * Metrics.space2x) / 2,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  name: { fontSize: textSize.text, color: colors.textBlack },
  more: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: Metrics.space3x },
  moreText: { fontSize: textSize.body, fontWeight: '600', color: colors.accentColor, textDecorationLine: 'underline' },
}));
