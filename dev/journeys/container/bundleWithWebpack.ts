import webpack from 'webpack';

/** The scripts of `webpackPage.js` by their names. `remotes` says where the containers that it loads are. */
export async function bundleWithWebpack(remotes: Record<string, string>): Promise<Map<string, string>> {
  const compiler = webpack({
    mode: 'none',
    context: import.meta.dirname,
    // What a page shares is there once a first script has asked for it.
    entry: "data:text/javascript,import('./webpackPage.js')",
    output: { publicPath: '/host/' },
    optimization: { nodeEnv: 'production' },
    target: ['web', 'es2022'],
    plugins: [
      new webpack.container.ModuleFederationPlugin({
        remoteType: 'import',
        remotes,
        shared: { react: { singleton: true }, 'react-dom': { singleton: true } },
      }),
    ],
  });
  compiler.hooks.shouldEmit.tap('keep-in-memory', () => false);
  return new Promise((resolve, reject) => {
    compiler.run((error, stats) => {
      if (!stats || stats.hasErrors()) reject(error ?? new Error(stats?.toString('errors-only')));
      else
        resolve(
          new Map(stats.compilation.getAssets().map(({ name, source }) => [name, String(source.source())])),
        );
    });
  });
}
