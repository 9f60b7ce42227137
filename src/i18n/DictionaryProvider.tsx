import { type ComponentType, createContext, type PropsWithChildren, useMemo } from 'react';
import { Config, useConfig } from '@/config/Config';
import { generateDictionary } from './dictionary';
import { createFormatMessage } from './formatMessage';

/** Without a `DictionaryProvider` around it, in tests for instance, a view has this build's texts. */
export const DictionaryContext = createContext(
  createFormatMessage(generateDictionary(Config.appTenant)),
);

/** Gives everything below it the texts of this build's tenant. */
export const DictionaryProvider = ({ children }: PropsWithChildren) => {
  const { appTenant } = useConfig();
  const formatMessage = useMemo(
    () => createFormatMessage(generateDictionary(appTenant)),
    [appTenant],
  );
  return <DictionaryContext value={formatMessage}>{children}</DictionaryContext>;
};

export const withDictionaryProvider = <Props extends object>(View: ComponentType<Props>) => {
  const WithDictionary = (inputs: Props) => (
    <DictionaryProvider>
      <View {...inputs} />
    </DictionaryProvider>
  );
  return WithDictionary;
};
