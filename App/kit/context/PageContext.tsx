import { type ComponentType, createContext, type ReactNode, useContext } from 'react';

const PageContext = createContext<object>({});

/**
 * Hands a screen's record down to every part below it. The nearest provider counts; records of
 * nested providers are never merged.
 */
export function ContextProvider({ value, children }: { value: object; children?: ReactNode }) {
  return <PageContext value={value}>{children}</PageContext>;
}

/** Offered to code added by a build. */
export const ContextConsumer = PageContext.Consumer;

/**
 * The record of the screen around a part. Any field may be missing, since a part may also be used
 * on other screens.
 */
export const usePageContext = <Value extends object>() => useContext(PageContext) as Partial<Value>;

/** Gives a part the fields of the page's record as props; they win over what the caller passes. */
export function WithContext<Props extends object>(Part: ComponentType<Props>) {
  function PartOfPage(props: Props) {
    return <Part {...props} {...usePageContext<Props>()} />;
  }
  return PartOfPage;
}

export default ContextProvider;
