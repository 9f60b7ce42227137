import { styled } from '@/theme/styled';

export const AlignCenterBlock = styled.View({ alignItems: 'center' });
