/*
 * Supplies the parts that the tables of hours and charges share: a group with two heads, a row
 * with a label, and the text of a value. Row and value also work outside a table, as for the
 * operator and the spaces of a car park.
 */
import type { PropsWithChildren } from 'react';
import { BaseText, type BaseTextProps } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { styled } from '@/theme/styled';
import { Title } from '../texts';

interface ValueProps extends BaseTextProps {
  placeholder?: string;
}

/**
 * Falsy children give way to the placeholder, and that includes the number 0, so a zero has to
 * come as text. An empty `placeholder` leaves the cell blank, since the default replaces undefined
 * alone.
 */
export const ParkingListItemTableValue = ({
  children,
  placeholder = '--.--',
  ...text
}: ValueProps) => <Value {...text}>{children || placeholder}</Value>;

export const ParkingRow = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <Row>
    <Label>{label}</Label>
    <Values>{children}</Values>
  </Row>
);

interface ParkingTableProps {
  /** The titles of both columns. */
  heads: readonly [string, string];
  /** Read in place of the rows. */
  label: string;
  testID: string;
}

/**
 * `accessible` makes the table one element for screen readers, so `label` must carry the content
 * of the rows. The heads serve as keys and have to differ.
 */
export const ParkingTable = ({
  heads,
  label,
  testID,
  children,
}: PropsWithChildren<ParkingTableProps>) => (
  <Table accessible role="group" aria-label={label} testID={testID}>
    <Head>
      {heads.map((head) => (
        <Title key={head}>{head}</Title>
      ))}
    </Head>
    {children}
  </Table>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.xxs1,
}));

const Label = styled(BodyText)({ flexShrink: 1 });

const Values = styled.View({ flexShrink: 1, alignItems: 'flex-end' });

const Value = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'right',
}));

const Table = styled.View(({ theme }) => ({ marginTop: theme.margins.md }));

const Head = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  marginBottom: theme.margins.xs,
  paddingBottom: theme.paddings.xs,
  borderBottomWidth: 1,
  borderBottomColor: theme.semantic.line.primary,
}));
