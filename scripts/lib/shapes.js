const { existsSync, readdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { parse } = require('@babel/parser');

/**
 * Writes what the types say of the back end's answers to App/types/shapes.json; the app holds each
 * answer against it (library/http/fit.ts). The bundler and the tests begin with it.
 *
 * "string", "number", "boolean", "null" and the names of records stand for themselves; [shape] is a
 * list, { "*": shape } a record with any keys, { "|": shapes } one of several, and any other record
 * names its fields, with a "?" after the optional ones. What may be anything is left out.
 */
const APP = join(__dirname, '../../App');
const SHAPES = `${APP}/types/shapes.json`;

const statementsOf = (file) =>
  parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins: ['typescript'] }).program.body;

const declared = new Map();
for (const file of readdirSync(`${APP}/types`).filter((name) => name.endsWith('.ts')))
  for (const statement of statementsOf(`${APP}/types/${file}`)) {
    const type = statement.declaration ?? statement;
    if (/^TS(Interface|TypeAlias)/.test(type.type)) declared.set(type.id.name, type);
  }

const records = {};
const fieldsOf = (type) => {
  const shape = shapeOf(type);
  return records[shape] ?? shape;
};
const isFields = (shape) =>
  typeof shape === 'object' && !Array.isArray(shape) && !('*' in shape) && !('|' in shape);
const changed = (type, change) =>
  Object.fromEntries(Object.entries(fieldsOf(type)).flatMap(change));
const bare = (name) => name.replace(/\?$/, '');

/** The types that TypeScript makes of others. */
const made = {
  Record: (_, value) => ({ '*': shapeOf(value) }),
  Partial: (type) => changed(type, ([name, shape]) => [[`${bare(name)}?`, shape]]),
  Omit: (type, left) => {
    const names = (left.types ?? [left]).map(({ literal }) => literal.value);
    return changed(type, (field) => (names.includes(bare(field[0])) ? [] : [field]));
  },
};

function named(name, values) {
  if (made[name]) return made[name](...values);
  const type = declared.get(name);
  if (!type) return undefined;
  if (name in records) return name;
  records[name] = {};
  const shape = shapeOf(type);
  if (isFields(shape)) {
    records[name] = shape;
    return name;
  }
  delete records[name];
  return shape;
}

const isMissing = ({ type }) => type === 'TSUndefinedKeyword';

function anyOf(types) {
  const shapes = types.map(shapeOf);
  if (shapes.includes(undefined)) return undefined;
  const different = shapes.filter((shape, place) => shapes.indexOf(shape) === place);
  return different.length === 1 ? different[0] : { '|': different };
}

const shapes = {
  TSStringKeyword: () => 'string',
  TSNumberKeyword: () => 'number',
  TSBooleanKeyword: () => 'boolean',
  TSNullKeyword: () => 'null',
  TSLiteralType: ({ literal }) => typeof (literal.value ?? ''),
  TSParenthesizedType: ({ typeAnnotation }) => shapeOf(typeAnnotation),
  TSTypeAliasDeclaration: ({ typeAnnotation }) => shapeOf(typeAnnotation),
  TSArrayType: ({ elementType }) => [shapeOf(elementType)],
  TSUnionType: ({ types }) => anyOf(types.filter((type) => !isMissing(type))),
  TSIntersectionType: ({ types }) => Object.assign({}, ...types.map(fieldsOf)),
  TSMappedType: ({ typeAnnotation }) => ({ '*': shapeOf(typeAnnotation) }),
  TSTypeReference: ({ typeName, typeParameters }) =>
    named(typeName.name, typeParameters?.params ?? []),
  TSExpressionWithTypeArguments: ({ expression, typeParameters }) =>
    named(expression.name, typeParameters?.params ?? []),
  TSInterfaceDeclaration: ({ extends: parents, body }) =>
    Object.assign(
      {},
      ...(parents ?? []).map(fieldsOf),
      shapes.TSTypeLiteral({ members: body.body }),
    ),
  TSIndexedAccessType: ({ objectType, indexType }) => {
    const fields = fieldsOf(objectType);
    return fields[indexType.literal.value] ?? fields[`${indexType.literal.value}?`];
  },
  TSTypeLiteral: ({ members }) =>
    Object.fromEntries(
      members
        .filter(({ type }) => type === 'TSPropertySignature')
        .map(({ key, optional, typeAnnotation }) => [
          `${key.name ?? key.value}${optional ? '?' : ''}`,
          shapeOf(typeAnnotation.typeAnnotation),
        ])
        .filter(([, shape]) => shape !== undefined),
    ),
};

/** Undefined for what may be anything. */
const shapeOf = (type) => shapes[type.type]?.(type);

const textOf = ({ value, quasis }) => value ?? quasis[0].value.cooked;

/** By method and path, as `get<Values, Answer>('/path')` of the table tells them. */
function answersIn(file) {
  const table = statementsOf(file).find(
    ({ declaration }) => declaration?.declarations?.[0].id.name === 'requests',
  );
  return table.declaration.declarations[0].init.properties.map(({ value: request }) => {
    const [path] = textOf(request.arguments[0]).split('?');
    return [`${request.callee.name} ${path}`, shapeOf(request.typeParameters.params[1])];
  });
}

/** What a record of the store begins with: each value is of its own kind, or says its type. */
function fieldsKept(name) {
  const statements = statementsOf(`${APP}/store/${name}.ts`);
  const variables = statements.flatMap(({ declarations }) => declarations ?? []);
  const [initial] = variables.find(({ init }) => init.callee?.name === 'createSlice').init
    .arguments;
  const { properties } =
    initial.type === 'Identifier'
      ? variables.find(({ id }) => id.name === initial.name).init
      : initial;
  const fields = properties.map(({ key, value: { value, typeAnnotation: type } }) => [
    `${key.name}${type?.types?.some(isMissing) ? '?' : ''}`,
    type ? shapeOf(type) : typeof value,
  ]);
  return Object.fromEntries(fields.filter(([, shape]) => shape !== undefined));
}

const [, keptNames] = readFileSync(`${APP}/config/PersistConfig.ts`, 'utf8').match(
  /whitelist: \[(.+?)\]/s,
);
const kept = Object.fromEntries(keptNames.match(/\w+/g).map((name) => [name, fieldsKept(name)]));
const answers = Object.fromEntries(answersIn(`${APP}/library/http/requests.ts`));
// The search has a client of its own.
named('SearchAnswer', []);
// What a part of a campaign holds depends on its kind.
named('CampaignSchedules', []);
const lines = (entries) =>
  Object.entries(entries)
    .filter(([, shape]) => shape)
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([name, shape]) => `    ${JSON.stringify(name)}: ${JSON.stringify(shape)}`)
    .join(',\n');
const parts = Object.entries({ answers, kept, records }).map(
  ([name, shapes]) => `  "${name}": {\n${lines(shapes)}\n  }`,
);
const text = `{\n${parts.join(',\n')}\n}\n`;
if (!existsSync(SHAPES) || readFileSync(SHAPES, 'utf8') !== text) {
  // In one step: another command may be reading it.
  writeFileSync(`${SHAPES}.${process.pid}`, text);
  renameSync(`${SHAPES}.${process.pid}`, SHAPES);
}
