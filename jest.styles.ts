/*
 * jsdom needs some 5 ms to compute one element's style, because it matches every rule against the element
 * and all of its ancestors. Each search by role and each press asks for dozens of styles. Here, elements
 * that look the same to the rules, and have such parents and the same inherited visibility, share one
 * computed style. Ignored are rules that depend on other elements, and rules added after the first look at
 * such an element: the toolkit adds its rules before the elements.
 */
const compute = globalThis.getComputedStyle;
const computed = new Map<string, CSSStyleDeclaration>();

/** The attributes that rules ask for, the toolkit's as well as a browser's own. */
const attributes = ['class', 'style', 'hidden', 'open', 'type', 'dir'];

const describe = (element: Element) =>
  [element.tagName, ...attributes.map((name) => element.getAttribute(name))].join('\n');

const getStyle = (element: Element): CSSStyleDeclaration => {
  const { parentElement } = element;
  if (!parentElement) {
    return compute(element);
  }
  // The only property whose inheritance jsdom knows.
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
