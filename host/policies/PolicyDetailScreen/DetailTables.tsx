import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { FadeIn } from '../../kit/FadeIn';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Text, type Words } from '../../kit/Text';
import type { Benefit, Nominee } from '../policyDetail';
import { messages } from './messages';
import { NumberText } from './NumberText';

type Attribute<Row> = { id: keyof Row & keyof typeof messages; isNumber?: boolean };
type Props<Row> = { heading: Words; attributes: Attribute<Row>[]; data: Row[] };

/** The main plan and its riders, each with its own line of figures. */
export function BenefitsTable({ heading, attributes, data }: Props<Benefit>) {
  return (
    <TableCard heading={heading}>
      {data.map((benefit, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two riders may be alike, and the list never changes
        <View key={index} style={styles.block}>
          <Text style={styles.plan}> {benefit.mainPlan}</Text>
          <Labels attributes={attributes} />
          <Values attributes={attributes} row={benefit} />
        </View>
      ))}
    </TableCard>
  );
}

export function NomineesTable({ heading, attributes, data }: Props<Nominee>) {
  return (
    <TableCard heading={heading}>
      <Labels attributes={attributes} />
      {data.map((nominee) => (
        <Values key={nominee.number} attributes={attributes} row={nominee} />
      ))}
    </TableCard>
  );
}

function TableCard({ heading, children }: { heading: Words; children: ReactNode }) {
  return (
    <FadeIn>
      <Card heading={heading}>
        <View style={styles.body}>{children}</View>
      </Card>
    </FadeIn>
  );
}

const cellOf = (id: string) => [styles.cell, id === 'number' && styles.narrow];

function Labels<Row>({ attributes }: { attributes: Attribute<Row>[] }) {
  return (
    <View style={styles.row}>
      {attributes.map(({ id }) => (
        <FormattedMessage key={id} {...messages[id]} style={[cellOf(id), styles.label]} />
      ))}
    </View>
  );
}

function Values<Row>({ attributes, row }: { attributes: Attribute<Row>[]; row: Row }) {
  return (
    <View style={styles.row}>
      {attributes.map(({ id, isNumber }) =>
        isNumber ? (
          <NumberText key={id} value={row[id]} style={[cellOf(id), styles.value]} />
        ) : (
          <Text key={id} style={[cellOf(id), styles.value]}>
            {String(row[id] ?? '').trim()}
          </Text>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { marginTop: metrics.space1x, gap: metrics.space1x },
  block: {
    gap: 4,
    paddingVertical: metrics.space1x,
    borderTopWidth: 1,
    borderTopColor: colors.primary1Color,
  },
  plan: { marginLeft: -3, fontSize: metrics.fontDescription, fontWeight: '700', color: colors.textBlack },
  row: { flexDirection: 'row', gap: metrics.space2x },
  cell: { flex: 1 },
  narrow: { flexGrow: 0, flexShrink: 0, flexBasis: 24 },
  label: { fontSize: 12, color: colors.textGrey },
  value: { fontSize: metrics.fontDescription, color: colors.textBlack },
});
