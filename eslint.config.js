import eslint from '@eslint/js';
import angular from 'angular-eslint';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';

const ionicEntero = {
  name: '@ionic/angular',
  message: 'Import each part from its own entry point; the whole lands in the first download.',
};
const capacitor = {
  group: ['@capacitor/*'],
  message: 'Pages reach the phone through the classes of src/app/plataforma.',
};

const dialogosComunes = ['select-modal/**', 'validar-clave/**', 'validar-otp/**'];

/** What each layer, and each area of pages, knows nothing of. A later line holds over an earlier one. */
const capas = [
  { carpeta: 'commons', sin: ['components', 'services', 'pages'] },
  { carpeta: 'commons', solo: [...dialogosComunes, 'sesion/menu-login*'], sin: ['pages'] },
  { carpeta: '{services,models,directives,pipes}', sin: ['components', 'pages'] },
  { carpeta: 'plataforma', sin: ['components', 'pages'], conPlugins: true },
  { carpeta: 'components', sin: ['pages'] },
  { carpeta: 'pages/*', sin: ['pages'] },
  { carpeta: 'pages/cliente/*', sin: ['pages'] },
  { carpeta: 'pages/home', sin: ['pages(?!/anuncios/)'] },
];

/** Deeper than any folder lies inside its layer or area. */
const honduras = [0, 1, 2, 3, 4, 5];

/**
 * A relative path could get round the bans, so none may leave its layer or area; how far it may climb
 * depends on how deep its file lies. A later block replaces the rule: each repeats the general bans.
 */
const reglasDeCapa = ({ carpeta, solo = ['**'], sin, conPlugins }) =>
  honduras.map((hondura) => ({
    files: solo.map((parte) => [
      `src/app/${carpeta}/${parte}`,
      `src/app/${carpeta}/${'*/'.repeat(hondura)}*.ts`,
    ]),
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [ionicEntero],
          patterns: [
            ...(conPlugins ? [] : [capacitor]),
            {
              regex: `^@app/(${sin.join('|')})/`,
              message: 'This breaks a layer. Move what is shared down: see CONTRIBUTING.md.',
            },
            {
              regex: `^(\\.\\./){${hondura + 1}}(?!(\\.\\./)*(ajustes|simulador)/)`,
              message: 'What lies outside this layer or area is imported as @app/….',
            },
          ],
        },
      ],
    },
  }));

export default defineConfig(
  globalIgnores(['dist/', '.angular/', 'android/', 'ios/']),
  {
    files: ['**/*.ts'],
    extends: [eslint.configs.recommended, tseslint.configs.recommendedTypeChecked],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      'no-console': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      'no-restricted-properties': [
        'error',
        { object: 'Math', property: 'random', message: 'Use crypto.getRandomValues.' },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'MemberExpression[property.name=/^(inner|outer)HTML$/]',
          message: 'Bind the markup in a template, where the framework cleans it.',
        },
        {
          selector: 'MemberExpression[property.name=/^bypassSecurityTrust/]',
          message: 'Markup from outside must pass the sanitiser.',
        },
      ],
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      'no-restricted-imports': ['error', { paths: [ionicEntero], patterns: [capacitor] }],
      '@angular-eslint/prefer-on-push-component-change-detection': 'error',
      // Screens keep the names that the rest of the cooperative's systems know them by.
      '@angular-eslint/component-class-suffix': 'off',
      '@angular-eslint/component-selector': [
        'error',
        { type: 'element', prefix: ['app', 'page'], style: 'kebab-case' },
      ],
    },
  },
  capas.flatMap(reglasDeCapa),
  {
    // They speak to whoever has started them.
    files: ['herramientas/**', 'simulador/iniciar.ts'],
    rules: { 'no-console': 'off' },
  },
  {
    files: ['pruebas/**/*.ts'],
    rules: {
      // A fixture that uses no other still has to name its first argument so.
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
    },
  },
  {
    files: ['**/*.test.ts'],
    rules: {
      // `expect(objeto.metodo)` asks about the call and does not make it.
      '@typescript-eslint/unbound-method': 'off',
    },
  },
  {
    files: ['**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
  },
  {
    files: ['**/*.{js,mjs}'],
    extends: [eslint.configs.recommended],
    languageOptions: { globals: { process: 'readonly', console: 'readonly', URL: 'readonly' } },
  },
);
