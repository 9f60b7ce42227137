import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PdfView, showsPageNumbers } from '@/platform/pdf';
import { PdfWebView } from '@/platform/pdfWebView';
import { isScreenReaderOn } from '@/platform/screenReader';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { documentViewerUrl } from './documentViewer';
import { ModalPage } from './ModalPage';
import { useLinkHint } from './useLinkHint';

type PdfModalProps = {
  /** Opens the document when pressed. */
  children?: ReactNode;
  pdfUrl?: string;
  title?: string;
  /** What a screen reader calls the header's back arrow. */
  close?: string;
  /** Shown when the document fails to load. */
  error?: string;
  errorExtra?: ReactNode;
  /** What a screen reader says for the link, and for where it leads. */
  srTrigger?: string;
  srTriggerHintDestination?: string;
};

/** A link that opens a PDF over the current screen. */
export const PdfModal = ({
  children,
  pdfUrl,
  title,
  close: closeLabel,
  error,
  errorExtra,
  srTrigger,
  srTriggerHintDestination,
}: PdfModalProps) => {
  const formatMessage = useFormatMessage();
  const hint = useLinkHint(pdfUrl, srTriggerHintDestination);
  const { semantic } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  /** Undefined until the phone has answered; asked again each time the document opens. */
  const [isReaderOn, setIsReaderOn] = useState<boolean>();
  const [hasFailed, setHasFailed] = useState(false);
  const [pages, setPages] = useState(1);
  const [currentPage, setCurrentPage] = useState(1);

  const open = async () => {
    setIsReaderOn(undefined);
    setIsOpen(true);
    setIsReaderOn(await isScreenReaderOn().catch(() => false));
  };
  const close = () => setIsOpen(false);
  const fail = () => setHasFailed(true);

  const counter = !hasFailed && !isReaderOn && !showsPageNumbers && (
    <Counter accessibilityLabel={formatMessage('pdfModal.sr.pagination', { currentPage, pages })}>
      {formatMessage('pdfModal.pagination', { currentPage, pages })}
    </Counter>
  );

  return (
    <>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={srTrigger}
        accessibilityHint={hint}
        disabled={!pdfUrl}
        onPress={open}
      >
        {children}
      </Pressable>
      <ModalPage isVisible={isOpen} onClose={close} label={title}>
        <NavigationHeader
          title={title}
          goBackSRLabel={closeLabel}
          onGoBackPressed={close}
          rightSection={counter}
        />
        <Content>
          {hasFailed ? (
            <Failure>
              <Warning width={50} height={50} color={semantic.icon.notice} />
              <FailureText>{error}</FailureText>
              {errorExtra}
            </Failure>
          ) : (
            pdfUrl &&
            isReaderOn !== undefined && (
              <Paper>
                {isReaderOn ? (
                  <PdfWebView url={documentViewerUrl(pdfUrl)} onFailed={fail} />
                ) : (
                  <PdfView
                    url={pdfUrl}
                    title={title}
                    onLoaded={setPages}
                    onPageChanged={setCurrentPage}
                    onFailed={fail}
                  />
                )}
              </Paper>
            )
          )}
        </Content>
      </ModalPage>
    </>
  );
};

const Counter = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  textAlign: 'right',
}));

const Content = styled.View({ flex: 1, overflow: 'hidden' });

const Paper = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.component,
}));

const Failure = styled.View(({ theme }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: theme.paddings.lg,
}));

const FailureText = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.lg,
  color: theme.semantic.text.primary,
  fontSize: 16,
  textAlign: 'center',
}));
