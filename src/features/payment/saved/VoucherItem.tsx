import { ViewRow } from '@/components/layout/ViewRow';
import { BodyText } from '@/components/text/presets';
import { SectionHeader } from '@/components/text/SectionHeader';
import { styled } from '@/theme/styled';

interface VoucherItemProps {
  /** At the left. */
  property: string;
  /** At the right. */
  value: string;
  isHeading?: boolean;
  isBold?: boolean;
  hasBorder?: boolean;
  testID?: string;
}

export const VoucherItem = ({
  property,
  value,
  isHeading = false,
  isBold = false,
  hasBorder = false,
  testID,
}: VoucherItemProps) => (
  <Row testID={testID} $isHeading={isHeading} $hasBorder={hasBorder}>
    <BodyText>{property}</BodyText>
    {isBold ? <SectionHeader>{value}</SectionHeader> : <BodyText>{value}</BodyText>}
  </Row>
);

const Row = styled(ViewRow)<{ $isHeading: boolean; $hasBorder: boolean }>(
  ({ theme, $isHeading, $hasBorder }) => ({
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 54,
    paddingHorizontal: theme.paddings.md,
    borderBottomWidth: $hasBorder ? 1 : 0,
    borderColor: theme.semantic.border.primary,
    ...($isHeading && {
      borderRadius: theme.semantic.radius.m,
      backgroundColor: theme.semantic.background.picker.primary,
    }),
  }),
);
