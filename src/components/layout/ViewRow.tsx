import { styled } from '@/theme/styled';

export const ViewRow = styled.View({ flexDirection: 'row' });
