/*
 * Searches the places of the chosen city while the customer types or speaks. The field and the
 * voice button write to the same query state, which useSearchBranch turns into a list after a
 * short pause. A tap on a result opens the detail screen with the id as a number.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../../platform/messages';
import { Label } from '../../../kit/Label';
import { Loader } from '../../../kit/Loader';
import { Metrics } from '../../../kit/metrics';
import { Screen } from '../../../kit/Screen';
import { SearchResults } from '../../../kit/SearchResults';
import { textSize } from '../../../kit/Text';
import { TextInput } from '../../../kit/TextInput';
import { themed } from '../../../kit/theme';
import { VoiceSearchButton } from '../../../kit/VoiceSearchButton';
import { useSearchBranch } from '../branchSearch';
import { goTo } from '../goTo';
import { withCity } from '../withCity';

const messages = {
  ...messagesOf('locator.screens.BranchSearchScreen', {
    title: 'Search Branch',
    heading: 'Search from the network of branches in {city}',
  }),
  ...messagesOf('app.screens.LocatorSearchScreen', { noResult: 'No result found for {query}' }),
};

/** Finds the branches and cash machines of the chosen city by their names, typed or spoken. */
export const LocatorRootBranchSearchScreen = withCity(({ navigation, city }) => {
  const styles = useStyles();
  // Holds the text as typed, spaces included; it is trimmed only where it is used. A spoken phrase
  // replaces it whole, and an answer without a phrase clears it.
  const [query, setQuery] = useState('');
  const list = useSearchBranch(city, query);
  // With an empty field the voice button is back at once, even while the hook still reports
  // fetching. The results stay as long as there is a query or the hook holds earlier finds, so
  // clearing the field leaves the last rows in place. On a fresh screen neither is there, and no
  // "No result" text appears.
  return (
    <Screen
      testID="locatorRootBranchSearchScreen"
      navigation={navigation}
      headerThreshold={0}
      title={messages.title}
      contentContainerStyle={styles.content}
    >
      <Label text={{ ...messages.heading, values: { city: city.city } }} style={styles.heading} />
      <View style={styles.row}>
        <View style={styles.field}>
          <TextInput
            testID="branchQuery"
            value={query}
            onChangeText={setQuery}
            autoFocus
            autoCorrect={false}
            returnKeyType="done"
          />
        </View>
        <View style={styles.end}>
          {query.trim() && list.fetching ? (
            <Loader />
          ) : (
            <VoiceSearchButton onSearch={([phrase = '']) => setQuery(phrase.toLowerCase())} />
          )}
        </View>
      </View>
      {query.trim() || list.data.length ? (
        <SearchResults
          icon="map-pin"
          list={list}
          empty={{ ...messages.noResult, values: { query: query.trim() } }}
          onPress={({ id: branchId }) => goTo(navigation, 'BranchDetail', { branchId: Number(branchId) })}
        />
      ) : null}
    </Screen>
  );
});

/**
 * The fixed size of end keeps the field from changing its width when the loader and the voice
 * button swap.
 */
const useStyles = themed((colors) => ({
  content: { paddingTop: Metrics.headerHeight },
  heading: {
    margin: Metrics.space2x,
    fontSize: textSize.title,
    lineHeight: 30,
    fontWeight: '600',
    color: colors.textBlack,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Metrics.space2x, gap: Metrics.space1x },
  field: { flex: 1 },
  end: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
}));
