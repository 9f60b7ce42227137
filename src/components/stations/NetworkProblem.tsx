/*
 * Shows a picture and a short text for a failed request, in a block with the alert role so that a
 * screen reader can announce it when it appears.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { NoInternet } from '@/theme/pictures/NoInternet';
import { BadInternet } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';

/** Replaces the list of stations when it could not be loaded. */
export const NetworkProblem = ({ isNetworkReachable }: { isNetworkReachable: boolean }) => {
  const formatMessage = useFormatMessage();
  // Picture and text test the same flag, so change them together: true gives `BadInternet` with
  // 'general.badInternet', false gives `NoInternet` with 'general.noInternet'.
  const Picture = isNetworkReachable ? BadInternet : NoInternet;
  return (
    <Block role="alert">
      <Picture style={{ width: 39, height: 31 }} />
      <Explanation>
        {formatMessage(isNetworkReachable ? 'general.badInternet' : 'general.noInternet')}
      </Explanation>
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.lg,
}));

const Explanation = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  textAlign: 'center',
}));
