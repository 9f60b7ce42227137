import { type ComponentType, createContext, type PropsWithChildren, useMemo } from 'react';
import { Config, useConfig } from '@/config/Config';
import { generateDictionary } from './dictionary';
import { createFormatMessage } from './formatMessage';

/** Without a provider, as in many tests, components get the texts of this build. */
export const DictionaryContext = createContext(
  createFormatMessage(generateDictionary(Config.appTenant)),
);

/** Provides the texts of this build's tenant. */
export const DictionaryProvider = ({ children }: PropsWithChildren) => {
  const { appTenant } = useConfig();
  const formatMessage = useMemo(
    () => createFormatMessage(generateDictionary(appTenant)),
    [appTenant],
  );
  return <DictionaryContext value={formatMessage}>{children}</DictionaryContext>;
};

export const withDictionaryProvider = <Props extends object>(Component: ComponentType<Props>) => {
  const WithDictionary = (props: Props) => (
    <DictionaryProvider>
      <Component {...props} />
    </DictionaryProvider>
  );
  return WithDictionary;
};
