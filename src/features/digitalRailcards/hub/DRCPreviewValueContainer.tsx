import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

interface DRCPreviewValueContainerProps {
  title: string;
  value: string;
  color: string;
  valueColor?: string;
}

export const DRCPreviewValueContainer = ({
  title,
  value,
  color,
  valueColor = color,
}: DRCPreviewValueContainerProps) => (
  <Row>
    <Title style={{ color }}>{title}</Title>
    <Value style={{ color: valueColor }}>{value}</Value>
  </Row>
);

const Row = styled.View({ flexDirection: 'row', flexWrap: 'wrap' });

const Text = styled(BaseText)(({ theme }) => ({
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

const Title = styled(Text)(({ theme }) => ({ minWidth: 100, paddingRight: theme.margins.xs }));

const Value = styled(Text)({ flexShrink: 1 });
