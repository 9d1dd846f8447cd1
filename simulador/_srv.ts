/*
 * Serves a folder of static files, compressed, on port 4556.
 */
import express from 'express'; import compression from 'compression';
const e=express(); e.use(compression()); e.use(express.static('/work/shared/bench/starter/dist')); e.listen(4556,'127.0.0.1');
