import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { useWhenChanged } from '../../../platform/useWhenChanged';
import { Appear } from '../../kit/Appear';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { goTo } from '../goTo';
import { ActionButton } from '../kit/ActionButton';
import { CarSearchItem } from '../kit/CarSearchItem';
import { ExitButtons } from '../kit/ExitButtons';
import { CarRecognitionButton } from '../kit/headerButtons';
import { SearchField } from '../kit/SearchField';
import { useFinancing } from '../loan/useFinancing';
import { type SuggestedCarPlan, useRecommendationFilterSearch } from '../suggestions';

const messages = messagesOf('carFinance.screens.RecommendationFilterSearchListingScreen', {
  header: 'Recommendations',
  placeholder: 'Search a car',
  noDataHeading: 'No Recommendations',
  noData: 'It seems like we have no cars under this budget. You can check out list to find a car that suits you best.',
  ok: 'OK',
  noMatch: 'None of these cars has such a name.',
  failed: 'The recommendations could not be loaded.',
  noBudget: 'Cars are recommended once you know your budget.',
  calculate: 'Calculate Your Budget',
});

type Params = { customerDeposit: number | string; loanPeriod: number; monthlyInstallment: number };

/**
 * The budget as the service wants it; null without one. It is kept while the customer looks at a car, whose choice
 * would change the answers in it.
 */
function useBudget(params: Partial<Params> = {}) {
  const { customerDeposit, loanPeriod, monthlyInstallment } = params;
  const { fieldsWith, error, reload } = useFinancing();
  const deposit = Number.parseInt(String(customerDeposit ?? 0), 10) || 0;
  const isGiven = deposit > 0 && Boolean(number(monthlyInstallment));
  const kept = useRef<{ of: object; budget: object }>(undefined);
  if (isGiven && kept.current?.of !== params) {
    const fields = fieldsWith();
    const { carPrice: _, carVariantId: __, ...applicant } = fields ?? {};
    const budget = { tenure: loanPeriod, customerDeposit: deposit, monthlyInstallment, ...applicant };
    kept.current = fields ? { of: params, budget } : undefined;
  }
  return { isGiven, budget: kept.current?.budget ?? null, error: !kept.current && error, reload };
}

/** The new cars that a budget pays for. */
export function RecommendationListingScreen({ navigation, route }: ScreenProps<Params>) {
  const styles = useStyles();
  const isFocused = useIsFocused();
  const [typed, setTyped] = useState('');
  useWhenChanged(route.params, () => setTyped(''));
  const { isGiven, budget, ...terms } = useBudget(route.params);
  const cars = useRecommendationFilterSearch(budget);
  const isLoading = isGiven && !terms.error && (!budget || cars.fetching);
  const failure = terms.error ? terms : cars.error && !cars.fetching ? cars : undefined;

  const wanted = typed.trim().toLowerCase();
  const shown = cars.data.filter(({ completeName = '', carName, carVariantName }) =>
    [completeName, carName, carVariantName].some((name) => name.toLowerCase().includes(wanted)),
  );
  const hasNone = isGiven && !isLoading && !failure && !cars.data.length;
  const search = useCallback(() => goTo(navigation, 'CarSearch'), [navigation]);
  useNoCarsAlert(hasNone && isFocused ? cars.data : undefined, search);

  const renderItem = useCallback(
    ({ carId, carVariantId, ...car }: SuggestedCarPlan, index: number) => (
      <CarSearchItem
        index={index}
        name={car.completeName}
        price={car.carVariantPrice}
        manufacturer={car.manufacturerName}
        manufacturerLogoUrl={car.manufacturerLogoUrl}
        monthlyInstallment={car.monthlyInstallment}
        imageUrl={car.carImageUrl}
        onPress={() => goTo(navigation, 'CarDetail', { carId, carVariantId })}
      />
    ),
    [navigation],
  );
  return (
    <Screen
      testID="recommendationFilterSearchListingScreen"
      navigation={navigation}
      title={messages.header}
      screenHeading={messages.header}
      headerThreshold={50}
      headerRight={<CarRecognitionButton />}
      useScroll={false}
      contentContainerStyle={styles.body}
      overlay={<ExitButtons />}
    >
      {isGiven && (
        <Appear duration={500} delay={500} style={styles.field}>
          <SearchField label={messages.placeholder} value={typed} onChangeText={setTyped} isLoading={isLoading} />
        </Appear>
      )}
      {!isGiven ? (
        <NoResult
          message={messages.noBudget}
          actionLabel={messages.calculate}
          actionPress={() => goTo(navigation, 'BudgetCalculator')}
        />
      ) : failure ? (
        <LoadFailure message={messages.failed} onRetry={failure.reload} />
      ) : hasNone ? (
        <View style={styles.none}>
          <FormattedMessage {...messages.noData} style={styles.text} />
          <ActionButton label={messages.ok} onPress={search} />
        </View>
      ) : isLoading ? (
        <Loader />
      ) : (
        <PagedList
          list={{ data: shown, fetching: false, error: false }}
          renderItem={renderItem}
          keyExtractor={({ carVariantId }) => String(carVariantId)}
          empty={messages.noMatch}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        />
      )}
    </Screen>
  );
}

/** Tells the customer that an answer holds no cars, once for each answer. */
function useNoCarsAlert(answer: unknown, onEnd: () => void) {
  const told = useRef<unknown>(undefined);
  const texts = {
    title: useFormattedMessage(messages.noDataHeading),
    text: useFormattedMessage(messages.noData),
    ok: useFormattedMessage(messages.ok),
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only an answer is told
  useEffect(() => {
    if (!answer || told.current === answer) return;
    told.current = answer;
    showAlert(texts.title, texts.text, [{ text: texts.ok, onPress: onEnd }]);
  }, [answer]);
}

const useStyles = themed((colors) => ({
  body: { paddingBottom: 0 },
  field: { marginHorizontal: Metrics.space2x, marginBottom: Metrics.space2x },
  list: { paddingTop: Metrics.space1x, paddingBottom: Metrics.bottomSpacing + Metrics.space4x },
  none: { alignItems: 'center', gap: Metrics.space4x, margin: Metrics.space4x },
  text: { fontSize: textSize.text, lineHeight: 23, textAlign: 'center', color: colors.textBlack },
}));
