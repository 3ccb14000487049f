import { readdirSync, readFileSync } from 'node:fs';
import { type ESTree, parseSync, Visitor } from 'vite';
import { expect, test } from 'vitest';

const { overrides } = JSON.parse(readFileSync('.oxlintrc.json', 'utf8'));
const { restrictedAttributes, allowedStrings } = overrides[0].rules['react/jsx-no-literals'][1];

/** The texts that an expression can come to. */
function textsOf(node: ESTree.Node): string[] {
  switch (node.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [node.value] : [];
    case 'TemplateLiteral':
      return node.quasis.map(({ value }) => value.cooked ?? '');
    case 'ConditionalExpression':
      return [node.consequent, node.alternate].flatMap(textsOf);
    case 'LogicalExpression':
      return [node.left, node.right].flatMap(textsOf);
    case 'BinaryExpression':
      return node.operator === '+' ? [node.left, node.right].flatMap(textsOf) : [];
    default:
      return [];
  }
}

/** What the linter's rule lets pass: texts among several, as in `isOpen ? 'Close' : 'Open'`. */
function findTexts(source: string): string[] {
  const found: string[] = [];
  const look = (container: ESTree.Node | null) => {
    if (container?.type === 'JSXExpressionContainer') found.push(...textsOf(container.expression));
  };
  new Visitor({
    JSXElement: ({ children }) => children.forEach(look),
    JSXFragment: ({ children }) => children.forEach(look),
    JSXAttribute: ({ name, value }) => restrictedAttributes.includes(name.name) && look(value),
  }).visit(parseSync('view.tsx', source).program);
  return found.filter((text) => /\p{L}/u.test(text) && !allowedStrings.includes(text.trim()));
}

test('a text is found wherever it can hide', () => {
  const view =
    "<><p title={a ? 'One' : b && `Two ${b}`} id={'x' + a}>{a || 'Three'}{a === 'x' && i18n('key')}</p>{'Four' + a}</>";
  expect(findTexts(view)).toEqual(['Four', 'Three', 'One', 'Two ']);
});

test('no view holds a text of its own', () => {
  const views = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    (path) => /(?<!\.test|\.samples)\.tsx$/.test(path) && !path.startsWith('design_system/gallery'),
  );
  const texts = views.flatMap((path) => findTexts(readFileSync(`src/${path}`, 'utf8')).map((text) => [path, text]));
  expect(texts).toEqual([]);
});
