const ts = require('typescript');

/**
 * What would go wrong on a phone, though no browser shows it. The rules ask for the types of a file, since no single
 * line shows the fault.
 */

/** Such parts draw a number as a text, which a phone does nowhere else. */
const DRAWS_TEXT = /Text$|^Typography$/;

const noNumberOutsideText = {
  meta: {
    messages: {
      number: 'When this is 0, a phone reports an error: a number is drawn only within a text. Compare it.',
    },
  },
  create({ report, sourceCode: { parserServices } }) {
    const checker = parserServices.program.getTypeChecker();
    return {
      'JSXElement > JSXExpressionContainer > LogicalExpression[operator="&&"], JSXFragment > JSXExpressionContainer > LogicalExpression[operator="&&"]'(
        node,
      ) {
        const name = node.parent.parent.openingElement?.name.name ?? '';
        if (DRAWS_TEXT.test(name)) return;
        const type = checker.getTypeAtLocation(parserServices.esTreeNodeToTSNodeMap.get(node));
        const kinds = type.isUnion() ? type.types : [type];
        // A part that is handed in may be anything, but is none of those numbers.
        const isAnything = kinds.some((kind) => kind.flags & ts.TypeFlags.BigInt);
        if (!isAnything && kinds.some((kind) => kind.flags & ts.TypeFlags.NumberLike))
          report({ node: node.left, messageId: 'number' });
      },
    };
  },
};

/** Functions that take others to the rendering thread, with the positions of these among the arguments. */
const TAKE_FUNCTIONS = {
  ...{ useAnimatedStyle: [0], useAnimatedProps: [0], useDerivedValue: [0], useFrameCallback: [0] },
  ...{ useAnimatedScrollHandler: [0], useAnimatedReaction: [0, 1], createAnimatedPropAdapter: [0] },
  ...{ withTiming: [2], withSpring: [2], withDecay: [1], withRepeat: [3] },
  ...{ scheduleOnUI: [0], runOnUI: [0], runOnUISync: [0], runOnUIAsync: [0] },
};
const OF_GESTURES = /^on(Begin|Start|End|Finalize|Update|Change|Touches(Down|Move|Up|Cancelled))$/;

/** What the language and the animation toolkit bring is there, too. */
const ON_BOTH_THREADS =
  /typescript\/lib\/|\/react-native-(reanimated|worklets|gesture-handler)\/|react-native\/src\/types\/globals/;

const isFunction = (node) =>
  ts.isArrowFunction(node) ||
  ts.isFunctionExpression(node) ||
  ts.isFunctionDeclaration(node) ||
  ts.isMethodDeclaration(node);

const isMarked = ({ body }) =>
  Boolean(body && ts.isBlock(body)) &&
  body.statements.some(
    (line) =>
      ts.isExpressionStatement(line) &&
      ts.isStringLiteral(line.expression) &&
      line.expression.text === 'worklet',
  );

const isWithin = (node, outer) => {
  for (let at = node; at; at = at.parent) if (at === outer) return true;
  return false;
};

const isProjects = (node) => !node.getSourceFile().fileName.includes('/node_modules/');

const renderingThread = {
  meta: {
    messages: {
      call: "'{{name}}' can't be called on the rendering thread: mark it as a worklet, or say so where its type stands; or hand it to scheduleOnRN.",
      value: "'{{name}}' can't go to the rendering thread: it is a {{kind}}.",
    },
  },
  create({ report, sourceCode: { parserServices } }) {
    const { program, esTreeNodeToTSNodeMap, tsNodeToESTreeNodeMap } = parserServices;
    const checker = program.getTypeChecker();
    const checked = new Set();

    const findDeclaration = (node) => {
      const symbol = checker.getSymbolAtLocation(node);
      const target =
        symbol && symbol.flags & ts.SymbolFlags.Alias ? checker.getAliasedSymbol(symbol) : symbol;
      return target?.declarations?.[0];
    };

    /** A function that is handed in has no body to look at; the comment on its type tells that it is a worklet. */
    const isSaidToBe = (callee, declaration) => {
      const name = ts.isPropertyAccessExpression(callee) ? callee.name : callee;
      const sources = [declaration, ...(checker.getSymbolAtLocation(name)?.declarations ?? [])];
      if (ts.isBindingElement(declaration)) {
        const property = (declaration.propertyName ?? declaration.name).getText();
        const brought = checker.getTypeAtLocation(declaration.parent).getProperty(property);
        sources.push(...(brought?.declarations ?? []));
      }
      const comments = sources.flatMap((source) =>
        ts.getJSDocCommentsAndTags(ts.isVariableDeclaration(source) ? source.parent.parent : source),
      );
      return comments.some((comment) => /\bworklet\b/.test(comment.getText()));
    };

    const canCall = (callee, caller) => {
      const declaration = findDeclaration(ts.isPropertyAccessExpression(callee) ? callee.name : callee);
      if (!declaration || isWithin(declaration, caller)) return true;
      if (!isProjects(declaration)) return ON_BOTH_THREADS.test(declaration.getSourceFile().fileName);
      const made = checker.getTypeAtLocation(callee).getSymbol()?.declarations?.[0];
      return made && isFunction(made) ? isMarked(made) : isSaidToBe(callee, declaration);
    };

    /** The name of a kind of value that only the JavaScript thread knows. */
    const findKind = (name, user) => {
      const declaration = findDeclaration(name);
      const isTaken =
        declaration &&
        (ts.isVariableDeclaration(declaration) ||
          ts.isParameter(declaration) ||
          ts.isBindingElement(declaration)) &&
        isProjects(declaration) &&
        !isWithin(declaration, user);
      const kind = isTaken ? checker.getTypeAtLocation(name).getSymbol() : undefined;
      const isOurs = kind?.valueDeclaration && ts.isClassDeclaration(kind.valueDeclaration);
      return kind && ((isOurs && isProjects(kind.valueDeclaration)) || STAYS.has(kind.name))
        ? kind.name
        : undefined;
    };

    const check = (worklet) => {
      if (checked.has(worklet) || !worklet.body) return;
      checked.add(worklet);
      const complain = (node, messageId, data) =>
        report({ node: tsNodeToESTreeNodeMap.get(node), messageId, data });
      const visit = (node) => {
        if (ts.isTypeNode(node)) return;
        if (ts.isCallExpression(node) && !canCall(node.expression, worklet))
          complain(node.expression, 'call', { name: node.expression.getText() });
        const isName =
          ts.isIdentifier(node) && !(ts.isPropertyAccessExpression(node.parent) && node.parent.name === node);
        const kind = isName ? findKind(node, worklet) : undefined;
        if (kind) complain(node, 'value', { name: node.text, kind });
        ts.forEachChild(node, visit);
      };
      visit(worklet.body);
    };

    const checkArgument = (argument) => {
      if (!argument) return;
      if (isFunction(argument)) check(argument);
      else if (ts.isObjectLiteralExpression(argument))
        argument.properties.forEach((property) =>
          checkArgument(ts.isPropertyAssignment(property) ? property.initializer : property),
        );
      else if (ts.isIdentifier(argument)) {
        const declaration = findDeclaration(argument);
        const value =
          declaration && ts.isVariableDeclaration(declaration) ? declaration.initializer : declaration;
        if (value && isFunction(value) && value.getSourceFile() === argument.getSourceFile()) check(value);
      }
    };

    return {
      ':function'(node) {
        const found = esTreeNodeToTSNodeMap.get(node);
        if (isFunction(found) && isMarked(found)) check(found);
      },
      CallExpression(node) {
        const call = esTreeNodeToTSNodeMap.get(node);
        const name = node.callee.name ?? node.callee.property?.name;
        const places = Object.hasOwn(TAKE_FUNCTIONS, name) ? TAKE_FUNCTIONS[name] : [];
        places.forEach((place) => checkArgument(call.arguments[place]));
        // A gesture's functions stay in the JavaScript thread when it says so.
        const chain = OF_GESTURES.test(name) ? call.expression.getText() : '';
        if (/^Gesture\b/.test(chain) && !chain.includes('runOnJS(true)'))
          call.arguments.forEach(checkArgument);
      },
    };
  },
};

const STAYS = new Set(['Map', 'Set', 'WeakMap', 'WeakSet', 'Promise', 'AbortController', 'URL']);

module.exports = {
  rules: { 'no-number-outside-text': noNumberOutsideText, 'rendering-thread': renderingThread },
};
