import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTsa } from '@/model/live/facilities';
import { styled } from '@/theme/styled';
import { type IconSizeProps, SeatingInfoIcon } from './SeatingInfoIcon';
import { ZareDevezeModal } from './ZareDevezeModal';

interface SeatingInfoProps extends IconSizeProps {
  /** The percentage of seats usually taken. Nothing is rendered unless it is known. */
  trainLoad?: number | null;
}

export const SeatingInfoWithoutDescription = ({ trainLoad, ...size }: SeatingInfoProps) => {
  const formatMessage = useFormatMessage();
  const { tsaInfoKey } = getTsa(trainLoad);
  return tsaInfoKey ? (
    <Row>
      <SeatingInfoIcon
        {...size}
        iconName={tsaInfoKey}
        aria-label={formatMessage(`zareDeveze.${tsaInfoKey}.label`)}
      />
    </Row>
  ) : null;
};

export const SeatingInfoWithDescription = ({ trainLoad, ...size }: SeatingInfoProps) => {
  const formatMessage = useFormatMessage();
  const { tsaInfoKey } = getTsa(trainLoad);
  return tsaInfoKey ? (
    <Row>
      <SeatingInfoIcon {...size} iconName={tsaInfoKey} />
      <Text>{formatMessage(`zareDeveze.${tsaInfoKey}.label`)}</Text>
      <ZareDevezeModal>
        <Link>{formatMessage('commonJourneyDetails.zareDeveze.cta')}</Link>
      </ZareDevezeModal>
    </Row>
  ) : null;
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs1,
}));

const Text = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));

const Link = styled(Text)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
  textDecorationLine: 'underline',
}));
