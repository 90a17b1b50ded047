const {withoutAlias} = require('./alias');

// Reduces each file to plain imports before dependency-cruiser reads it. Otherwise dependency-cruiser would miss the
// imports of types, and take as long as a build.
const onlyImports = ({types}) => ({
  visitor: {
    Program(program) {
      const sources = program.node.body.map(({source}) => source);
      types.traverseFast(program.node, ({callee, arguments: given}) => {
        if (callee?.name === 'require' || types.isImport(callee)) sources.push(given[0]);
      });
      program.node.body = sources
        .filter(source => types.isStringLiteral(source))
        .map(({value}) => types.importDeclaration([], types.stringLiteral(withoutAlias(value))));
      program.stop();
    },
  },
});

module.exports = {
  configFile: false,
  plugins: [onlyImports],
  parserOpts: {plugins: ['typescript', 'jsx']},
};
