import type { PropsWithChildren } from 'react';
import { BoldText } from '@/components/text/presets';
import type { BulletinType } from '@/config/journeys';
import { styled } from '@/theme/styled';

/** Names the type of a bulletin, after its icon. */
export const BulletinHead = ({ type, children }: PropsWithChildren<{ type: BulletinType }>) => (
  <Row>
    {children}
    <BoldText>{type.charAt(0).toUpperCase() + type.slice(1)}</BoldText>
  </Row>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));
