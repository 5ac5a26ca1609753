import { type ComponentType, type Dispatch, useReducer } from 'react';
import { ContextProvider, usePageContext } from '@/kit/context/PageContext';
import { type Payload, slices } from './pageSlices';

type Slices = typeof slices;
type Name = keyof Slices;

type PageState = { [Slice in Name]: Slices[Slice]['initialStates'] };

interface PageAction extends Payload {
  name: Name;
  type: string;
}

/** One operation for each thing that can happen to a slice: `actions.productsHandler.reset()`. */
type PageActions = {
  [Slice in Name]: Record<keyof Slices[Slice]['cases'], (payload?: Payload) => void>;
};

/** Extra props of the page. The parts below it get the same through the page's context. */
export interface PageStore {
  state: PageState;
  dispatch: Dispatch<PageAction>;
  actions: PageActions;
}

const names = Object.keys(slices) as Name[];

export const firstState = Object.fromEntries(
  names.map((name) => [name, slices[name].initialStates]),
) as PageState;

export function reducePage(state: PageState, { name, ...action }: PageAction): PageState {
  const reducer = slices[name].reducer as (slice: object, action: object) => object;
  return { ...state, [name]: reducer(state[name], action) };
}

const actionsOf = (dispatch: Dispatch<PageAction>) =>
  Object.fromEntries(
    names.map((name) => [
      name,
      Object.fromEntries(
        Object.keys(slices[name].cases).map((type) => [
          type,
          (payload?: Payload) => dispatch({ ...payload, name, type }),
        ]),
      ),
    ]),
  ) as PageActions;

/**
 * Gives a screen a store of its own, which lives as long as the screen. It is offered to parts that
 * code added by a build puts below the screen: the search results themselves come from
 * `KeywordResults`.
 */
export function CreateParent<Props extends object>(Screen: ComponentType<Props & PageStore>) {
  function Parent(props: Props) {
    const [state, dispatch] = useReducer(reducePage, firstState);
    const parent = { ...props, state, dispatch, actions: actionsOf(dispatch) };
    return (
      <ContextProvider value={parent}>
        <Screen {...parent} />
      </ContextProvider>
    );
  }
  return Parent;
}

/** Offered to code added by a build, as are the two below: the store of the page around a part. */
export const useParentState = () => usePageContext<PageStore>().state;
export const useParentDispatch = () => usePageContext<PageStore>().dispatch;

/** Gives a part below such a screen the screen's store as props. */
export function WithParent<Props extends object>(Part: ComponentType<Props & Partial<PageStore>>) {
  function PartOfParent(props: Props) {
    const { state, dispatch, actions } = usePageContext<PageStore>();
    return <Part {...props} state={state} dispatch={dispatch} actions={actions} />;
  }
  return PartOfParent;
}
