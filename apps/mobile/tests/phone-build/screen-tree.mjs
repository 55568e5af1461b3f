/** Takes React Native's view of what is on screen, and tells it what a phone reports of views that were laid out. */

let dispatch;
let root = [];
const reported = new Set();

const create = (tag, name, _root, props, handle) => ({ tag, name, props: props ?? {}, handle, children: [] });
const copy = (node, props, children = node.children) => ({
  ...node,
  props: { ...node.props, ...props },
  children: [...children],
});
const FRAME = { x: 0, y: 0, width: 360, height: 600 };

const uiManager = {
  createNode: create,
  cloneNode: (node) => copy(node),
  cloneNodeWithNewChildren: (node, children = []) => copy(node, {}, children),
  cloneNodeWithNewProps: (node, props) => copy(node, props),
  // The children may be left out.
  cloneNodeWithNewChildrenAndProps: (node, ...rest) =>
    copy(node, rest.at(-1), rest.length > 1 ? rest[0] : []),
  createChildSet: () => [],
  appendChild: (parent, child) => parent.children.push(child),
  appendChildToSet: (set, child) => set.push(child),
  completeRoot: (_root, set) => {
    root = set;
  },
  registerEventHandler: (handler) => {
    dispatch = handler;
  },
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_getCurrentEventPriority: () => 32,
  measure: (_node, callback) => callback(0, 0, FRAME.width, FRAME.height, 0, 0),
  measureInWindow: (_node, callback) => callback(0, 0, FRAME.width, FRAME.height),
  getBoundingClientRect: () => [0, 0, FRAME.width, FRAME.height],
};

export const nativeFabricUIManager = new Proxy(uiManager, {
  get: (known, name) => known[name] ?? (() => {}),
});

const allNodes = (nodes = root) => nodes.flatMap((node) => [node, ...allNodes(node.children)]);

/** Gives each new view its size, and the app the phone's edges. */
export function reportLayout() {
  for (const { tag, name, props, handle } of allNodes()) {
    if (reported.has(tag)) continue;
    reported.add(tag);
    const insets = { top: 24, bottom: 16, left: 0, right: 0 };
    if (name === 'RNCSafeAreaProvider') dispatch(handle, 'topInsetsChange', { insets, frame: FRAME });
    if (props.onLayout) dispatch(handle, 'topLayout', { layout: FRAME });
  }
}

/** The words of all open screens. */
export const shownTexts = (nodes = root) =>
  allNodes(nodes).flatMap(({ name, props }) => (name === 'RCTRawText' ? [props.text] : []));

/** Words outside of a text view: a browser shows them, a phone ends the app over them. */
export const strayTexts = () =>
  allNodes().flatMap(({ name, children }) =>
    /Text/.test(name)
      ? []
      : children.flatMap((child) => (child.name === 'RCTRawText' ? [child.props.text] : [])),
  );

/**
 * Words that stand at the wrong side: in a right-to-left view Android takes a text's right for its end. Rows and pages
 * are therefore left to right inside.
 */
export const turnedTexts = (nodes = root, outside = 'ltr') =>
  nodes.flatMap(({ name, props, children }) => {
    const direction = props.direction ?? outside;
    const isTurned = name === 'RCTText' && direction === 'rtl' && /left|right/.test(props.textAlign);
    return [...(isTurned ? [shownTexts(children).join('')] : []), ...turnedTexts(children, direction)];
  });

/** Presses what has these words. */
export function press(words) {
  const holds = ({ children }) => shownTexts(children).includes(words);
  const button = allNodes().findLast(
    (node) => node.props.accessible && node.name === 'RCTView' && holds(node),
  );
  if (!button) throw new Error(`Nothing to press says "${words}"`);
  dispatch(button.handle, 'topClick', {});
}
