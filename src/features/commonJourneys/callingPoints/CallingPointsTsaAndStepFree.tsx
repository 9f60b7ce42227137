import { StepFree } from '@/components/stations/StepFree';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AccountCircle } from '@/theme/icons/menu';
import { styled } from '@/theme/styled';
import { ZareDevezeModal } from '../legs/ZareDevezeModal';

interface CallingPointsTsaAndStepFreeProps {
  /** Whether any stop shows how full the train usually is. */
  isTsaVisible: boolean;
  accessCoverage?: string;
}

/** Explains the signs at the stops. */
export const CallingPointsTsaAndStepFree = ({
  isTsaVisible,
  accessCoverage,
}: CallingPointsTsaAndStepFreeProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Space>
      {isTsaVisible && (
        <ZareDevezeModal>
          <Box>
            <HeadingRow>
              <AccountCircle width={22} height={22} />
              <Heading>
                {formatMessage('commonJourneysCallingPoints.screen.zareDevezeHeading')}
              </Heading>
            </HeadingRow>
            <BodyText>
              {formatMessage('commonJourneysCallingPoints.screen.zareDevezeBody')}
              <More>{formatMessage('commonJourneysCallingPoints.screen.moreInfo')}</More>
            </BodyText>
          </Box>
        </ZareDevezeModal>
      )}
      <Box>
        <StepFree accessCoverage={accessCoverage} showDescription />
      </Box>
    </Space>
  );
};

const Space = styled.View(({ theme }) => ({ marginTop: 30, rowGap: theme.margins.md }));

const Box = styled.View(({ theme }) => ({
  rowGap: theme.margins.xs,
  padding: theme.paddings.sm2,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));

const HeadingRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs1,
}));

const Heading = styled(BodyText)({ fontWeight: 700 });

const More = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 700,
}));
