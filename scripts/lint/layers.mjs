/** Like `no-restricted-imports`, but also checks `require` and `import()`. */
const restrictedImports = {
  meta: { schema: [{ type: 'object' }] },
  create(context) {
    const [{ pattern, message }] = context.options;
    const forbidden = new RegExp(pattern);
    const check = source => {
      if (forbidden.test(source?.value)) context.report({ node: source, message });
    };
    const checkSource = ({ source }) => check(source);
    return {
      ImportDeclaration: checkSource,
      ExportNamedDeclaration: checkSource,
      ExportAllDeclaration: checkSource,
      ImportExpression: checkSource,
      TSImportType: checkSource,
      CallExpression({ callee, arguments: [source] }) {
        if (callee.name === 'require' || callee.object?.name === 'require') check(source);
      },
    };
  },
};

export default {
  meta: { name: 'layers' },
  rules: { 'restricted-imports': restrictedImports },
};
