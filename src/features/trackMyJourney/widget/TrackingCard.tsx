import { Card } from '@/components/layout/Card';
import { styled } from '@/theme/styled';

/** The frame of the widget on Home. */
export const TrackingCard = styled(Card)({ justifyContent: 'center', minHeight: 80 });
