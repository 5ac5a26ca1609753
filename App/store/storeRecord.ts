import type { UnknownAction } from 'redux';

/** "cartUpdateRequest" → "CART_UPDATE_REQUEST": an underscore before each capital but the first. */
type TypeOf<
  Name extends string,
  Done extends string = '',
> = Name extends `${infer Letter}${infer Rest}`
  ? TypeOf<
      Rest,
      `${Done}${Letter extends Lowercase<Letter> ? '' : Done extends '' ? '' : '_'}${Uppercase<Letter>}`
    >
  : Done;

const typeOf = (name: string) => name.replace(/\B[A-Z]/g, '_$&').toUpperCase();

interface ActionDefinition<Values extends unknown[], Fields, Store> {
  fields: (...values: Values) => Fields;
  change?: (record: Store, action: Fields) => Partial<Store>;
}

/** Declares one action: its parameters as a record of fields, then what it changes. */
type Define<Store> = <Values extends unknown[], Fields extends object>(
  fields: (...values: Values) => Fields,
  change?: Partial<Store> | ((record: Store, action: Fields) => Partial<Store>),
) => ActionDefinition<Values, Fields, Store>;

type Creator<Definition, Type extends string, Bound extends boolean> =
  Definition extends ActionDefinition<infer Values, infer Fields, infer _Store>
    ? ((...values: Values) => { type: Type } & Fields) & {
        type: Type;
        types: Record<string, string>;
        customerBound: Bound;
      }
    : never;

type Creators<Definitions, Bound extends boolean> = {
  [Name in keyof Definitions & string]: Creator<Definitions[Name], TypeOf<Name>, Bound>;
};

type Types<Definitions> = { [Name in keyof Definitions & string as TypeOf<Name>]: TypeOf<Name> };

/** The fields of an action without parameters. */
export const noFields = () => ({});

// The fields of actions with one parameter of that name.
export const withData = <Data>(data: Data) => ({ data });
export const withPayload = <Payload>(payload: Payload) => ({ payload });
export const withErr = (err: string) => ({ err });

/** Runs when a request has ended. `failure` is a text for the shopper, or null after a success. */
export type Callback<Answer = unknown> = (failure: string | null, data: Answer | null) => void;

/** The fields of a request that tells its sender how it ended. */
export const withCallback = <Data, Answer = unknown>(data: Data, callback?: Callback<Answer>) => ({
  data,
  callback,
});

/** The types of the actions after which nobody is signed in. */
export const SESSION_END = ['AUTH_LOGOUT_SUCCESS', 'AUTH_LOGOUT_FAILURE', 'AUTH_USER_INIT'];

/** The record with new fields. If they change nothing, it is the same one, and nothing renders. */
export function merge<Store extends object>(record: Store, change: Partial<Store>): Store {
  const keys = Object.keys(change) as (keyof Store)[];
  return keys.every((key) => key in record && Object.is(record[key], change[key]))
    ? record
    : { ...record, ...change };
}

const withoutMissing = (fields: object) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));

/**
 * One record of the store. The table of actions is the only place that names them: creators, type
 * constants and the reducer follow from it. A record that is `customerBound` starts anew whenever
 * the customer signs out, and an answer that comes later never reaches it.
 */
export function storeRecord<
  Store extends object,
  // biome-ignore lint/suspicious/noExplicitAny: each action has parameters and fields of its own
  Definitions extends Record<string, ActionDefinition<any, any, Store>>,
  Bound extends boolean = false,
>(
  INITIAL_STATE: Store,
  actions: (define: Define<Store>) => Definitions,
  { customerBound = false as Bound }: { customerBound?: Bound } = {},
) {
  const definitions = actions((fields, change) => ({
    fields,
    change: typeof change === 'object' ? () => change : change,
  }));
  const creators: Record<string, unknown> = {};
  const types: Record<string, string> = {};
  const changes = new Map<string, (record: Store, action: UnknownAction) => Partial<Store>>();
  for (const [name, { fields, change }] of Object.entries(definitions)) {
    const type = typeOf(name);
    types[type] = type;
    creators[name] = Object.assign(
      (...values: unknown[]) => ({ type, ...withoutMissing(fields(...values)) }),
      { type, types, customerBound },
    );
    if (change) changes.set(type, change);
  }

  const reducer = (record: Store = INITIAL_STATE, action: UnknownAction): Store => {
    const currentRecord =
      customerBound && SESSION_END.includes(action.type) ? merge(record, INITIAL_STATE) : record;
    const change = changes.get(action.type);
    return change ? merge(currentRecord, change(currentRecord, action)) : currentRecord;
  };

  return {
    INITIAL_STATE,
    creators: creators as Creators<Definitions, Bound>,
    types: types as Types<Definitions>,
    reducer,
  };
}
