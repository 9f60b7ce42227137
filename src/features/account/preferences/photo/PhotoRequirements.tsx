import { BodyText } from '@/components/text/presets';
import { QORB_PHOTO_REQUIREMENTS } from '@/config/qorbs';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const PhotoRequirements = () => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  return (
    <List>
      <Heading>{formatMessage('preferences.qorbPhoto.requirementsTitle')}</Heading>
      {QORB_PHOTO_REQUIREMENTS.map((id) => (
        <Row key={id}>
          <Tick width={16} height={16} color={icon.positive} style={{ marginTop: 2 }} />
          <Requirement>{formatMessage(id)}</Requirement>
        </Row>
      ))}
    </List>
  );
};

const List = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Heading = styled(BodyText)({ fontWeight: 600 });

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Requirement = styled(BodyText)({ flex: 1 });
