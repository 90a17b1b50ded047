// How dependency-cruiser reads the code. It would miss the imports of types, so each is shown as a plain import too.
const showTypeImports = ({types}) => ({
  visitor: {
    Program(program) {
      for (const statement of program.get('body')) {
        const {source} = statement.node;
        if (source) statement.insertBefore(types.importDeclaration([], types.stringLiteral(source.value)));
      }
    },
  },
});

module.exports = {
  configFile: false,
  plugins: [showTypeImports],
  presets: [['module:@react-native/babel-preset', {disableImportExportTransform: true, dev: false}]],
};
