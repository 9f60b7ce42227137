/*
 * jsdom needs about 5 ms to compute the style of one element, because it matches every CSS rule against the
 * element and all of its ancestors. Each query by role and each press needs dozens of styles. Here, elements
 * share a computed style if they have the same attributes, parent attributes and inherited visibility. This
 * ignores selectors that depend on other elements, and rules added after such an element was first seen:
 * the toolkit inserts its rules before the elements.
 */
const compute = globalThis.getComputedStyle;
const computed = new Map<string, CSSStyleDeclaration>();

/** The attributes in the selectors of the toolkit and of jsdom's default styles. */
const attributes = ['class', 'style', 'hidden', 'open', 'type', 'dir'];

const describe = (element: Element) =>
  [element.tagName, ...attributes.map((name) => element.getAttribute(name))].join('\n');

const getStyle = (element: Element): CSSStyleDeclaration => {
  const { parentElement } = element;
  if (!parentElement) {
    return compute(element);
  }
  // The only inherited property that jsdom supports.
  const { visibility } = getStyle(parentElement);
  const key = [visibility, describe(parentElement), describe(element)].join('\n\n');
  let style = computed.get(key);
  if (!style) {
    const parent = parentElement.cloneNode(false) as HTMLElement;
    parent.style.visibility = visibility;
    const copy = element.cloneNode(false) as Element;
    parent.append(copy);
    style = compute(copy);
    computed.set(key, style);
  }
  return style;
};

globalThis.getComputedStyle = (element, pseudoElement) =>
  pseudoElement ? compute(element, pseudoElement) : getStyle(element);

export {};
